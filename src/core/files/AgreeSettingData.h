// Which version of the agreement text the player has accepted, by the MD5 digest of the text.
#pragma once

namespace ZVTools {

class AgreeSettingData {
 public:
  static constexpr const char* cFilename = "Agreement.xml";
  static constexpr const char* cAgreeKey = "AgreeMd5Key";
  static constexpr const char* cFirstNoticeKey = "FirstNoticeKey";

  std::string url;        // where the text comes from
  std::string fileMd5;    // of the text on this device
  std::string serverMd5;  // of the text in force
  std::string agreeMd5;   // of the text accepted
  int showFirstNotice = 0;

  static std::shared_ptr<AgreeSettingData> NewInst();
  void Init();  // from this device
  bool NeedDownload() const { return fileMd5 != serverMd5; }
  bool IsAgree() const { return !agreeMd5.empty() && agreeMd5 == serverMd5; }
  void Agree();
  void ClearAgree();
  DESCRIBED(AgreeSettingData)
};

}  // namespace ZVTools
