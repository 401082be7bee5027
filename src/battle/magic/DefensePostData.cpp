/*
 * Registers DefensePostData as a BuildingData with the field hero_id; its methods consist of
 * NOT_BUILT() alone.
 */
#include "battle/magic/DefensePostData.h"

DESCRIBE(DefensePostData, BuildingData) { FIELDS(hero_id); }

void DefensePostData::SetHeroId(int /*id*/) { NOT_BUILT(); }

void DefensePostData::Notify() { NOT_BUILT(); }

std::shared_ptr<HeroData> DefensePostData::FindHeroData(int /*id*/) const { NOT_BUILT(); }

const std::shared_ptr<Gof::QelObserverProxy>& DefensePostData::Observer() { NOT_BUILT(); }
