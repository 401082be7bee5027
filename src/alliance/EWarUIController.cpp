#include "alliance/EWarUIController.h"

#include "alliance/GuildInfoData.h"
#include "config/core/GameSettingsConfManager.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "engine/widgets/Image.h"
#include "game/PlayerData.h"
#include "game/PlayerManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/SnsGlobal.h"
#include "ui/PopupTips.h"
#include "ui/UIButtonEx.h"

static Static<Ref<EWar::EWarUIController>> live;

namespace EWar {

DESCRIBE(EWarUIController, Component) {
  PARTS(uiRoot, btnEWarEntrance);
  HANDLERS(OnEntranceClick);
}

void EWarUIController::Open(Node* uiRoot) {
  if (!Conf::GameSettingsConfManager::Instance()->HasEWar()) return;
  *live = Node::instantiate(Resources::load<EWarUIController>("EWar/EWarUIController"), uiRoot);
  (*live)->node().localPosition({});
  (*live)->node().localScale(Vec3::one());
  (*live)->Init();
}

void EWarUIController::Reinit() {
  if (*live) (*live)->Init();
}

void EWarUIController::OnEntranceClick() {
  if (!PlayerManager::instance()->Player->GuildInfo->HasGuild) {
    return SnsGlobal::instance()->popupTips->PushTip(
        Conf::LangMappingKeys::GetString("PMT_JOIN_GUILD"));
  }
  DoEntrance();
}

void EWarUIController::onDestroy() {
  if (*live == this) *live = nullptr;
}

void EWarUIController::Init() {
  const bool member = PlayerManager::instance()->Player->GuildInfo->HasGuild;
  for (Image* const plate : btnEWarEntrance->node().allBelow<Image>(true)) {
    plate->grey = member ? 0 : 1;
  }
}

void EWarUIController::DoEntrance() { NOT_BUILT(); }

}  // namespace EWar
