/*
 * Keeps the number of troops left on a card and offers one to the delegate at each click. The
 * number falls only after the delegate has accepted, and RestoreSoldier puts one back. Both then
 * redraw the card.
 */
#include "alliance/war_preparation/EWarSoldierCard.h"

#include "base_ui/training/SoldierCard_Train.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/objects/QELObjectID.h"
#include "l10n/LangMappingKeys.h"

namespace EWar {

DESCRIBE(EWarSoldierCard, Component) {
  PARTS(sprIcon, txtCount, pfbStar);
  HANDLERS(OnClick);
}

void EWarSoldierCard::Init(int aid, int level, int cnt, const SentDlg& dlg) {
  mSoldierID = aid;
  mLevel = level;
  mCount = cnt;
  mSentDlg = dlg;
  RefreshUI();
}

void EWarSoldierCard::OnClick() {
  // With none left the delegate is not even asked, and a refusal leaves the count as it was.
  if (mCount < 1 || !mSentDlg(mSoldierID, mLevel, 1)) return;
  --mCount;
  RefreshUI();
}

void EWarSoldierCard::RestoreSoldier() {
  ++mCount;
  RefreshUI();
}

void EWarSoldierCard::RefreshUI() {
  // An empty card stays visible in grey, so that RestoreSoldier can bring it back.
  const float grey = mCount < 1 ? 1 : 0;
  const auto row = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(mSoldierID));
  if (row) sprIcon->picture(row->name);
  sprIcon->grey = grey;
  txtCount->text(text::format(Conf::LangMappingKeys::SENDSOLDIER_02(), {mCount}));
  SoldierCard_Train::SetSoldierStars(pfbStar.get(), mStars, mLevel);
  SoldierCard_Train::SetStarsGrayScale(mStars, grey);
}

}  // namespace EWar
