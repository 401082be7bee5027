/*
 * Fills a card with a troop's picture, stars and cost and, where it cannot be trained, the reason.
 * SetCardData stores what the card needs, fills it once and subscribes it; later notices run
 * OnDataChanged again. The same pass sets the two fields that decide whether a click reaches the
 * listener.
 */
#include "base_ui/shared_training/BarrackTrainSoldierCard.h"

#include "base/scene/HomeBase.h"
#include "base/training/IntegratedTrainingData.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "base_ui/shared_training/IntegratedTrainingUI.h"
#include "base_ui/training/SoldierCard_Train.h"
#include "config/units/AvatarConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "tutorial/TutRoot.h"
#include "ui/windows/QuvUIUtility.h"

namespace QuvUI {

using Conf::LangMappingKeys;

DESCRIBE(BarrackTrainSoldierCard, ACustomCard) {
  PARTS(sprIcon, txtTips, sprTrainType, txtTrainRes, pfbStar);
  HANDLERS(OnInfoClick, OnCardClick, OnDataChanged);
}

void BarrackTrainSoldierCard::SetCardData(
    IntegratedTrainingUI* host, const std::shared_ptr<QuvData::IntegratedTrainingData>& data,
    int id, ITouchListener* listener) {
  mGoHost = host;
  mData = data;
  mArmyId = id;
  mLister = listener;
  // Reads mData and mArmyId, so it has to come after they are set.
  OnDataChanged();
  SetObserver(data->Observer());
}

void BarrackTrainSoldierCard::OnInfoClick() {
  if (!TutRoot::sTutorialMode()) mGoHost->OnInfoClick(mArmyId);
}

void BarrackTrainSoldierCard::OnCardClick() {
  // Uses what the last OnDataChanged found. The base class comes here for taps and for repeats
  // while held, so a held card stops adding once a notice has set mForbidTrain.
  if (!mForbidTrain && mNeedBarrackLv <= 0 && mLister) mLister->OnCardClick(&node());
}

void BarrackTrainSoldierCard::OnDataChanged() {
  // An inactive card skips the notice and keeps its former texts and flags until a later one.
  if (!node().activeInScene()) return;
  const Conf::AvatarConf& troop = *mData->GetCArmyConf(mArmyId)->armyCfg;
  const bool isLocked = std::ranges::count(mData->mUnavailableList, QELObjectID(mArmyId)) > 0;
  mNeedBarrackLv = isLocked ? troop.barrackLevel : -1;
  mForbidTrain = !IntegratedTrainingManager::Instance()->IsArmyCanTrain(mArmyId);
  std::string reason;
  // A barracks level that is too low is named before a lack of room.
  if (mNeedBarrackLv >= 1) {
    const bool isDark = troop.barrackType != QELBarrackType(0);
    reason =
        text::format(LangMappingKeys::GetString(isDark ? "ITT_DARK_LEVELLIMIT" : "ITT_LEVELLIMIT"),
                     {mNeedBarrackLv});
  } else if (mForbidTrain) {
    reason = LangMappingKeys::ITT_NOMORESPACE();
  }
  txtTips->text(reason);
  sprIcon->color = Color(1, 1, 1, reason.empty() ? 1 : 0.5f);
  sprIcon->picture(troop.name);
  sprIcon->naturalSize();
  const int level = player().GetSoldierLevel(mArmyId);
  const Conf::AvatarUpgradeConfig& row = *troop.upgradeData.level(level);
  sprTrainType->picture(QuvUIUtility::ConvertResourceType2Constant(row.trainingResource));
  txtTrainRes->text(std::to_string(row.trainingCost));
  // Level 0 gets the stars of level 1.
  SoldierCard_Train::SetSoldierStars(pfbStar, mLvStars,
                                     num::clamp(level, 1, troop.upgradeData.highest()));
}

}  // namespace QuvUI
