/** Every plant's control; each says by itself for which heroes it stands. */
import './BingDongGuControl';
import './BingShuangCtrl';
import './ErMoCtrl';
import './ShiLaiMuCtrl';
import './TouDanShouCtrl';
