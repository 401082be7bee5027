// The stores that the channel-aggregation SDK serves, by the id that it reports.
#pragma once

// The ids are compared as whole texts, so each must match what the SDK reports to the letter,
// capitals included.
struct YiJieChannelId {
  static constexpr const char* None = "none";
  // The same value as TenXunYouXiBi: a test for one is true for the other as well.
  static constexpr const char* Ysdk = "Z74620E09Z2AR765";
  // YijieAdapter remembers the login route for this id and does not repeat a failed login by
  // itself.
  static constexpr const char* TenXunYouXiBi = "Z74620E09Z2AR765";
  static constexpr const char* TenXunYingYongBao = "D64U801Z9E555V7U";
  static constexpr const char* DangLe = "FB589C6DEBE9A197";
  static constexpr const char* WanDouJia = "B4447B49BC295EFE";
  static constexpr const char* Qihoo360 = "E7FDED8015C8FD56";
  static constexpr const char* Lenovo = "81AB24E2162D54BC";
  static constexpr const char* AnZhi = "A2D2F4AED400E281";
  static constexpr const char* JinLi = "0993AC81D95D4E48";
  static constexpr const char* XiaoMi = "DD72FEA8BCEE13F4";
  static constexpr const char* UUC = "8C65AC643E812F5B";
  // Payments for this id go through "payExtend" instead of "pay".
  static constexpr const char* MeiZu = "8DD43FECE77A64DE";
  static constexpr const char* HTC = "C6B5708195B3725C";
  static constexpr const char* NDuo = "3E1CD1D5A636F2C7";
  static constexpr const char* Vivo = "5EFCB428547E62B1";
  static constexpr const char* MuZhiWan = "84C1B0C4356B6863";
  static constexpr const char* MuMaYi = "FC9729AE50FCAD69";
  static constexpr const char* YingYongHui = "ACAA9433B9649EA6";
  static constexpr const char* CoolPad = "5F9E9900D9CCC2D0";
  static constexpr const char* OPPO = "164B940D82A0EC42";
  static constexpr const char* HaiMa = "42AC3F04D0229A31";
  static constexpr const char* BaiduYiDong = "R15IR579667E6DU6";
  static constexpr const char* RuiTai = "D83477404A3D8773";
  // This id and the next three, with UUC_SONY and UUC_HTC, are the ones for which
  // YiJieProxy::IsNeedYijieMail is true without asking its base.
  static constexpr const char* TianYiDa = "tianyida";
  static constexpr const char* YouXiQun = "yxqun";
  static constexpr const char* FengWan = "fywang";
  static constexpr const char* XueLiYu = "xueliyu";
  static constexpr const char* HuaWei = "C826E32D4F9C1C68";
  static constexpr const char* UUC_SONY = "uucun-sony";
  static constexpr const char* UUC_HTC = "uucun-htc";
  static constexpr const char* YouLong = "9F6FFDC30F5F0E97";
  // YijieAdapter cuts an ending that starts with "_wdj" from the account ids of this channel.
  static constexpr const char* UC = "F52F35C5A04A1876";
  static constexpr const char* Ruyou = "Z2IZI8248D05I7V7";
  // The spelling is part of the value and has to stay.
  static constexpr const char* Offical = "offical";
  // A text like the others, not a number.
  static constexpr const char* Pc = "-1";

  // Builds a new vector at each call, so the caller may change it.
  static std::vector<std::string> OnlineChannels();
  static std::string OnlineChannelString();  // joined by "|"
  DESCRIBED(YiJieChannelId)
};
