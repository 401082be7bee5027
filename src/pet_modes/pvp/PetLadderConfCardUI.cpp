/*
 * Fills one line of the award table with the ranks it covers and the pet coins they are paid.
 */
#include "pet_modes/pvp/PetLadderConfCardUI.h"

#include "config/pets/PetPvpConfManager.h"
#include "engine/widgets/Label.h"

namespace QelPet {

DESCRIBE(PetLadderConfCardUI, ZVTools::ScrollItem) { PARTS(txtName, txtPrice); }

void PetLadderConfCardUI::Init(const Value& data, int index) {
  ScrollItem::Init(data, index);
  const auto row = data.as<std::shared_ptr<Conf::PetPvpAwardConf>>();
  if (!row) return;
  // A range of a single rank is written once: 1 to 1 reads "1", while 4 to 10 reads "4-10".
  txtName->text(row->start == row->end ? std::to_string(row->start)
                                       : fmt::format("{}-{}", row->start, row->end));
  txtPrice->text(std::to_string(row->reward_pet_coin));
}

}  // namespace QelPet
