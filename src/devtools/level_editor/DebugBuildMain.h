// A palette of all buildings, from which the level editor places them.
#pragma once

#include "engine/object/Component.h"
#include "game/objects/QELObjectID.h"

class Grid;
class Label;

// Init is given an id while OnClick takes no argument, so the entry itself has to carry the id
// from the one call to the other.
class DebugBuild : public Component {
 public:
  // Value-initialised, so an entry on which Init has not run holds the id with value 0 and not an
  // indeterminate one.
  QELObjectID mObjectID{};
  Ref<Label> m_Label;
  void Init(QELObjectID objectId);
  void OnClick();
  DESCRIBED(DebugBuild)
};

class DebugBuildMain : public Component {
 public:
  Ref<Node> debugBuildPrefab;
  Ref<Grid> parent;
  // Written out by hand: a new id in QELObjectID.h does not turn up here by itself. Each id stands
  // in the list once, and an id left out, such as BID_RallyPoint, is not part of the palette's
  // default. As a plain member the list belongs to each palette object and can be changed for one
  // of them alone.
  std::vector<QELObjectID> items = {BID_AntiAirTower,    BID_ArcherTower,
                                    BID_BallistaTower,   BID_Barn,
                                    BID_Barracks,        BID_EmpireCastle,
                                    BID_FireBombard,     BID_GoldStorage,
                                    BID_GemBox,          BID_Hut,
                                    BID_JupiterStatue,   BID_Laboratory,
                                    BID_MilitaryCamp,    BID_TownCenter,
                                    BID_VulcanStatue,    BID_Wall,
                                    BID_GoldMine,        BID_Farm,
                                    TID_BigBomb,         TID_Bomb,
                                    TID_Trapper,         TID_PowerSpring,
                                    DID_DiaoSu,          DID_KaiXuanMen,
                                    DID_PenQuan,         DID_RomaZhu,
                                    NID_AppleTree,       NID_Bush1,
                                    NID_Bush2,           NID_CopperMineBig,
                                    NID_CopperMineSmall, NID_GoldAppleTree,
                                    NID_GoldMineBig,     NID_GoldMineSmall,
                                    NID_OrangeTree,      NID_PeachTree,
                                    NID_SilverMineBig,   NID_SilverMineSmall};
  void onStart() override;
  DESCRIBED(DebugBuildMain)
};
