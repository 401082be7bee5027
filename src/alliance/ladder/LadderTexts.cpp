/*
 * Looks up a level's row, builds its name and writes its loot bonus and promotion gems into the
 * labels of a view.
 */
#include "alliance/ladder/LadderTexts.h"

#include "alliance/ladder/LadderConfgData.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/player/PlayerManager.h"
#include "l10n/LangMappingKeys.h"

std::shared_ptr<LadderConfig> LadderTexts::Level(int level) {
  const auto& ladder = PlayerManager::instance()->mLadderCfg;
  return ladder ? ladder->GetConfig(level) : nullptr;
}

// A sub_level of 2 puts a 2 right behind the ladder's name; 0 leaves the name bare.
std::string LadderTexts::Name(const LadderConfig& level) {
  return level.Name() + (level.sub_level > 0 ? std::to_string(level.sub_level) : "");
}

void LadderTexts::ShowBonus(const LadderConfig& level, Label& gold, Label& food) {
  gold.node().parent()->active(level.bouns_att_gold >= 1);
  gold.text(std::to_string(level.bouns_att_gold));
  food.text(std::to_string(level.bouns_att_food));
}

// With 0 gems or fewer the old text stays, unseen in its hidden frame.
void LadderTexts::ShowPromotion(int gems, Label& label) {
  label.node().parent()->active(gems > 0);
  if (gems <= 0) return;
  label.text(text::format(Conf::LangMappingKeys::Upwards_NextPromotionAwards(), {gems}));
}
