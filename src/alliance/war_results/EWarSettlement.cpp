/*
 * Shows the time left while the war is being counted, then gives way to the screen of the next
 * phase. The countdown is set at the start and again when the calendar data changes, since the end
 * may have moved.
 */
#include "alliance/war_results/EWarSettlement.h"

#include "alliance/war/EWarDataManager.h"
#include "alliance/war/EWarFree.h"
#include "alliance/war/EWarTexts.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

namespace EWar {

DESCRIBE(EWarSettlement, EWarBaseState) {
  PARTS(txtTime);
  HANDLERS(OnClosedClick, OnIntroClick);
}

void EWarSettlement::Open(Node* root) {
  QuvUIUtility::CreateInstance(PrefabAssets::Instance()->ewarPfbs.pfbSettlement.get(), root);
}

void EWarSettlement::onStart() {
  // The phase whose screen OnEnterNextState opens; the two must change together.
  mNextState = "free";
  RefreshUis();
}

void EWarSettlement::RefreshUis() {
  mData = EWarDataManager::Instance()->Data();
  EWarTexts::CountDown(*txtTime, "EWAR_REMAIN_TIME", EWarDataManager::Instance()->NextCalendar());
}

void EWarSettlement::OnClosedClick() { node().destroy(); }

void EWarSettlement::OnIntroClick() { EWarTexts::OpenIntro(node()); }

void EWarSettlement::OnEnterNextState() {
  // Opened under this screen's parent, which must be read before the node is destroyed.
  EWarFree::Open(node().parent());
  node().destroy();
}

void EWarSettlement::OnCalendarDataChanged() { RefreshUis(); }

}  // namespace EWar
