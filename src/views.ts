// Written by the build: every view, and every class of a common component.
import './ui/effect/UIEffectShow';
import './ui/effect/UISpineShow';
import './ui/view/FillView';
import './ui/view/MaskView';
import './ui/view/RedPoint';
import './ui/view/TimeMeter';
