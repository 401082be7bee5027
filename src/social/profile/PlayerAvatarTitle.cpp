/*
 * Draws one title entry from two sources, the configured row and the server's record, and reports
 * clicks while it is unlocked. SetInfo must come before SetServerInfo, which needs the row to
 * choose the name and colour.
 */
#include "social/profile/PlayerAvatarTitle.h"

#include "config/shop/CnfPlayerAvatarManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "ui/events/PlayerAvatarEvent.h"

DESCRIBE(PlayerAvatarTitle, NewEventDispatcher) {
  PARTS(TxtName, BG, ChoosedBG);
  HANDLERS(onClick);
}

void PlayerAvatarTitle::SetInfo(const std::shared_ptr<Conf::PlayerAvatarTitleData>& data) {
  titleData = data;
  BG->picture(data->image_rec);
  isChoosed = false;
}

void PlayerAvatarTitle::SetServerInfo(const ServerTitle& data) {
  serverData = data;
  // Row 0 takes its name from the translated description, and data is not read for it. With any
  // other row, or none, data must not be null.
  const bool isNone = titleData && titleData->id == 0;
  const std::string name = isNone ? Conf::LangMappingKeys::GetString(titleData->desc) : data->title;
  const std::string color = titleData ? titleData->title_color : "";
  // The colour goes in front as a tag: "FF0000" and "Hero" give "[FF0000]Hero".
  TxtName->text(color.empty() ? name : "[" + color + "]" + name);
}

void PlayerAvatarTitle::SetUnLock(bool unlocked) {
  isUnlock = unlocked;
  BG->grey = unlocked ? 0 : 1;
}

void PlayerAvatarTitle::SetChoosedBorder() { ChoosedBG->active(isChoosed); }

void PlayerAvatarTitle::onClick() {
  if (!isUnlock) return;
  isChoosed = true;
  DispatchEvent(std::make_shared<PlayerAvatarEvent>(PlayerAvatarEvent::Click));
}
