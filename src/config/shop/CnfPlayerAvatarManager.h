// What players can show of themselves: a picture, its frame, a title. Which ones a player has is
// the backend's matter.
#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct PlayerAvatarData {
  int id = 0;
  std::string image_rec;  // name of the picture
  DESCRIBED(PlayerAvatarData)
};

struct PlayerAvatarFrameData {
  int id = 0;
  std::string image_rec;
  std::string desc, unlock_desc;  // text keys
  int enable = 0;                 // 1 when it is offered
  std::string param1;             // not empty: offered while it is locked too
  DESCRIBED(PlayerAvatarFrameData)
};

struct PlayerAvatarTitleData {
  int id = 0;
  int type = 0;
  std::string image_rec;
  std::string desc, info, obtain;  // text keys
  std::string title_color;         // as in the markup of labels, without brackets
  DESCRIBED(PlayerAvatarTitleData)
};

struct CnfPlayerAvatar {
  Rows<PlayerAvatarData> cnf_avatar;
  Rows<PlayerAvatarFrameData> cnf_avatar_frame;
  Rows<PlayerAvatarTitleData> cnf_avatar_title;
  DESCRIBED(CnfPlayerAvatar)
};

class CnfPlayerAvatarManager : public BaseConf<CnfPlayerAvatarManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_avatar-cnf_avatar_frame-cnf_avatar_title";

  void ParseServerConf(const std::string& bts) override;
  void Clear() { cnf = nullptr; }

  const std::shared_ptr<CnfPlayerAvatar>& GetConfig() const { return cnf; }
  const Rows<PlayerAvatarData>& GetCnfAvatars();
  const Rows<PlayerAvatarFrameData>& GetCnfAvatarFrames();
  const Rows<PlayerAvatarTitleData>& GetCnfAvatarTitles();
  std::shared_ptr<PlayerAvatarData> GetAvatarData(int id);
  std::shared_ptr<PlayerAvatarFrameData> GetAvatarFrameData(int id);
  std::shared_ptr<PlayerAvatarTitleData> GetAvatarTitleData(int id);

 private:
  const CnfPlayerAvatar& Held() const;

  std::shared_ptr<CnfPlayerAvatar> cnf;
  DESCRIBED(CnfPlayerAvatarManager)
};

}  // namespace Conf
