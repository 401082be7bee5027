// The looks of the troops by level. Several levels share one material, and all units that show it
// share that; its texture goes with the last of them.
#pragma once

#include "core/patterns/Singleton.h"
#include "game/objects/QELObjectID.h"

class Material;
class QELAvatar;

class QelArmyMaterialsUtil : public Gof::Singleton<QelArmyMaterialsUtil> {
 public:
  struct AvatarMatRef {
    Ref<Material> mat;
    QELObjectID avatarId = ID_None;
    int level = 0;  // of the material
    int cnt = 0;    // units that show it
    DESCRIBED(AvatarMatRef)
  };

  QelArmyMaterialsUtil();
  void SetArmyMapping(int aid, int lv, int val);
  int ConvertArmyLevel(int aId, int lv) const;       // the level of the material
  Ref<Material> GetAvatarMaterial(int aId, int lv);  // to be given back
  void FreeAvatarMaterial(int aId, int lv);
  std::shared_ptr<AvatarMatRef> GetMatRef(int aId, int lv) const;  // by the level of the material
  // Lets units look for their material again.
  void Update3DAvatarMaterial();
  void Update3DAvatarMaterial(const std::vector<Ref<QELAvatar>>& armies);
  void Update3DAvatarMaterial(QELAvatar* avatar);

 private:
  std::array<std::array<int, 8>, lastTroop - firstTroop + 1> sMatLevelMapping;  // [troop][level]
  std::vector<std::shared_ptr<AvatarMatRef>> mAvatarMats;
  // Not given back yet, by troop and its level.
  std::multimap<std::pair<int, int>, std::shared_ptr<AvatarMatRef>> mTaken;
  DESCRIBED(QelArmyMaterialsUtil)
};
