// The rune on a wall.
#pragma once

namespace Conf {
struct WallRuneConf;
}

namespace QuvData {

struct WallRuneData {
  int wall_uid = 0;
  int rune_level = 0;

  std::shared_ptr<Conf::WallRuneConf> RuneConf();
  void OnRuneLevelChanged() { mRuneCfg = nullptr; }

 private:
  std::shared_ptr<Conf::WallRuneConf> mRuneCfg;  // of the level
  DESCRIBED(WallRuneData)
};

}  // namespace QuvData
