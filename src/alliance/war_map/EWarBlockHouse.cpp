/*
 * Draws one house on the war map from a member record that it observes. InitData and OnDataChanged
 * merely set a flag, and onFrame redraws when it finds the flag set, so several changes between
 * two frames cost one redraw. The house detaches itself when its record is replaced and when it is
 * destroyed, so that the record is not left with a dead observer.
 */
#include "alliance/war_map/EWarBlockHouse.h"

#include "alliance/war/EWarTexts.h"
#include "config/modes/EWarConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "ui/windows/QuvUIUtility.h"

namespace EWar {

DESCRIBE(EWarBlockHouse, Component, Gof::IObserver) {
  PARTS(root, txtNickname, sprTown, goFx, attacks, stars, txtStarMult);
}

void EWarBlockHouse::InitData(const std::shared_ptr<EWarData::EWarMemberData>& dt, bool inOppo) {
  if (mData) mData->Detach(this);
  mData = dt;
  mInOppo = inOppo;
  mNeedUpdate = true;
  if (mData) mData->Attach(this, this);
}

void EWarBlockHouse::OnDataChanged(Gof::ASubject* /*dt*/) { mNeedUpdate = true; }

void EWarBlockHouse::onFrame() {
  if (!std::exchange(mNeedUpdate, false) || !mData) return;
  EWarTexts::ShowPlayer(*txtNickname, mData->index, mData->nickname);
  EWarTexts::ShowFirst(attacks, mData->left_attacks);

  const int lost = mData->lost_star;
  const bool ruined = lost >= sCompleteBrokenLevel;
  const auto table = Conf::EWarConfManager::Instance()->DefaultConf();
  // The ruin needs no configuration table; a house that still stands keeps its present picture
  // when there is none.
  if (ruined || table) {
    sprTown->picture(ruined ? sCompleteBrokenSprite : table->GetHouseName(mData->town));
    sprTown->naturalSize();
  }
  goFx->active(lost >= 1 && !ruined);
  const Vec3 scale = sprTown->node().parent()->localScale();
  // Taking the absolute value first makes the mirroring repeatable: an x scale of 1 or -1 ends as
  // -1 for an opponent's house, however often it is redrawn.
  sprTown->node().parent()->localScale(
      {mInOppo ? -std::abs(scale.x) : std::abs(scale.x), scale.y, scale.z});

  const bool closed = mInOppo && mData->can_attack < 1;
  QuvUIUtility::SetGray(root.get(), closed ? 1 : 0, true);
  for (const Ref<Image>& star : stars) star->node().active(lost >= 1);
  // A closed house shows its stars unlit, whatever it has lost.
  EWarTexts::ShowStars(stars, closed ? 0 : lost);
  txtStarMult->text(lost >= 1 && mData->star_mult > 1 ? fmt::format("x{}", mData->star_mult) : "");
}

void EWarBlockHouse::onDestroy() {
  if (mData) mData->Detach(this);
}

}  // namespace EWar
