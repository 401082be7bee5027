// The record of a battle between pets, from which it can be shown again. The lists of ids and hurts
// are for checking only.
#pragma once

namespace QelPet {
struct PlayerPetPvpData;
struct ReplayData;
}  // namespace QelPet

namespace QelPet {

struct ReplayHurt {
  int hurtUid = 0;
  int attackUid = 0;
  int damage = 0;
  int atkSk = 0;  // RAtkSk
  int releaseTime = 0;
  std::string desc;  // of a buff: its id
  DESCRIBED(ReplayHurt)
};

struct ReplayUid {
  int uid = 0;
  int hp = 0;
  int attack = 0;
  std::string pet_id;
  DESCRIBED(ReplayUid)
};

struct ReplayCheckData {
  std::vector<std::shared_ptr<ReplayUid>> attacks, defenses;
  std::vector<std::shared_ptr<ReplayHurt>> hurts;

  void Clear();
  DESCRIBED(ReplayCheckData)
};

struct PetPvpReplayLogData {
  std::string replayVer;
  std::shared_ptr<PlayerPetPvpData> attacks, defenses;
  std::vector<std::shared_ptr<ReplayData>> cmds;
  int fixedDeltaTime = 0;  // milliseconds
  int battleEndTime = 0;   // steps
  int total_battle_time = 0;
  std::vector<std::shared_ptr<ReplayUid>> atkUids, defUids;
  std::vector<std::shared_ptr<ReplayHurt>> hurts;
  DESCRIBED(PetPvpReplayLogData)
};

}  // namespace QelPet
