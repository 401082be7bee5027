/*
 * Declares score board data and the icon and player types beside it. The virtual destructor lets a
 * PetQualifierScoreBoardData be deleted through a pointer to its base.
 */
#pragma once

namespace Championship {

struct ChampionshipScoreBoardData {
  virtual ~ChampionshipScoreBoardData() = default;
  DESCRIBED(ChampionshipScoreBoardData)
};

struct CustomIconInfo {
  DESCRIBED(CustomIconInfo)
};

struct IconInfo {
  DESCRIBED(IconInfo)
};

struct PetQualifierPlayerScore {
  DESCRIBED(PetQualifierPlayerScore)
};

struct PetQualifierScoreBoardData : ChampionshipScoreBoardData {
  DESCRIBED(PetQualifierScoreBoardData)
};

}  // namespace Championship
