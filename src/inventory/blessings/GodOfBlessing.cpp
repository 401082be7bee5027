/*
 * Shows one god from its config row and turns clicks into events. init() must come first, since
 * the price, the summon button and the glow all read that row. After that setStatus() decides what
 * can be clicked and SetGodEffect() which glow is seen; the two are set separately.
 */
#include "inventory/blessings/GodOfBlessing.h"

#include "config/modes/BlessingData.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/player/Purse.h"
#include "l10n/LangMappingKeys.h"
#include "ui/events/HoroscopeItemEvent.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(GodOfBlessing, NewEventDispatcher) {
  PARTS(Button, GodIcon, ResIcon, GodName, Money, BtnSummon, BoardEffectParent);
  HANDLERS(OnClick, OnSummonClick);
}

void GodOfBlessing::init(const std::shared_ptr<Conf::GodData>& row) {
  godData = row;
  GodIcon->picture(row->icon);
  GodName->text(Conf::LangMappingKeys::GetString(row->name));
  Money->text(std::to_string(Sale().amount));
  ResIcon->picture(QuvUIUtility::ConvertResourceType2Constant(Sale().resource));
  isOpen = false;
}

// A sale_type1 that is no member of Resource falls back to gold, so the price always has a
// resource to show.
Price GodOfBlessing::Sale() const {
  const int type = godData->sale_type1;
  return {enumOf<Resource>().member(type) ? Resource(type) : RESOURCE_Gold, godData->sale};
}

void GodOfBlessing::setStatus(bool open) {
  isOpen = open;
  if (auto* const touch = Button->get<BoxCollider>()) touch->enabled(open);
  GodIcon->grey = open ? 0 : 1;
  // Offered only while the god is closed, and not at all if sale_type2 is negative.
  BtnSummon->active(!open && godData->sale_type2 >= 0);
}

// The two glows exclude each other: 1 shows the normal one, 2 hides it and creates the special one
// once, 0 removes both. Other numbers change nothing.
void GodOfBlessing::SetGodEffect(int status) {
  if (status < 0 || status > 2) return;
  setNormalBoardEffect(status == 1);
  if (status == 2) {
    if (!SBoardEffect) SBoardEffect = createBoardEffect("LM_glow02");
  } else if (const Ref<Node> glow = std::exchange(SBoardEffect, {})) {
    glow->destroy();
  }
}

void GodOfBlessing::OnClick() {
  if (isOpen) DispatchEvent(std::make_shared<BlessOnceEvent>(BlessOnceEvent::BLESS));
}

void GodOfBlessing::OnSummonClick() {
  DispatchEvent(std::make_shared<BlessOnceEvent>(BlessOnceEvent::SUMMON));
}

void GodOfBlessing::setNormalBoardEffect(bool show) {
  if (godData->rank == 1) return;  // always open
  if (!BoardEffect && show) BoardEffect = createBoardEffect("LM_glow");
  if (BoardEffect) BoardEffect->active(show);
}

// Gives an empty reference if the prefab cannot be loaded; the callers then go without a glow and
// try again next time.
Ref<Node> GodOfBlessing::createBoardEffect(const std::string& name) {
  const Node* const pfb = Resources::load<Node>("BlessingEffect/" + name);
  if (!pfb) return {};
  Node* const glow = Node::instantiate(pfb, BoardEffectParent);
  glow->localScale(Vec3::one());
  glow->localPosition({});
  return glow;
}
