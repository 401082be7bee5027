/*
 * A click passes the button's building to mCommonUI, which shows the choices.
 */
#include "unmade/base_ui/building_buttons/BOSetHero.h"

#include "engine/widgets/Image.h"
#include "ui/hud/CommomUI.h"

DESCRIBE(BOSetHero, BuildingOperate) {
  PARTS(BgSprite);
  HANDLERS(OnClick);
}

void BOSetHero::OnClick() { mCommonUI->ShowMoreItems(mBuilding); }
