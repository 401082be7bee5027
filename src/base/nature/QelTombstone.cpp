/*
 * Shows a fallen attacker as a building that cannot be moved and to which no operations are added
 * here.
 */
#include "base/nature/QelTombstone.h"

#include "base/nature/TombstoneData.h"
#include "battle/effects/EffectManager.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"

namespace QuvUI {

DESCRIBE(QelTombstone, QELBuilding) { PARTS(icons, sprIcon); }

void QelTombstone::InitWithPredefinedData() { mCanMove = false; }

QELBuilding::OperateList QelTombstone::OperateCodes() { return mOps; }

void QelTombstone::SetData(const QuvData::RecordDeadData& record) {
  // A kind without a picture leaves the sprite as it is.
  if (sprIcon && record.tsType >= 0 && record.tsType < icons.size()) {
    sprIcon->picture = icons[record.tsType];
  }
}

void QelTombstone::ShowCollectCfx() {
  EffectManager& effects = *EffectManager::instance();
  // Pure chance: 0 to 49 shows gold, anything higher food, whatever the record says.
  const bool gold = Random::below(0, 100) <= 49;
  gold ? effects.EffectSelectGold(node().position(), uID)
       : effects.EffectSelectFood(node().position(), uID);
}

}  // namespace QuvUI
