// Templates of troops, heroes and villagers that nobody has drawn. Each is made from the class of
// its kind and moves with the pictures of its name. One more troop needs
//   its number in game/objects/QELObjectID, after the last one: lastTroop and, in
//   game/player/PlayerData.h, SoliderTypeCount follow it,
//   its class, derived from Army, as in battle/units/Footman, and its row in UnitTemplates.cpp,
//   the metal that it wears at each level, in game/effects_and_sound/QelArmyMaterialsUtil.cpp,
//   its figure, by the words of its number, in game/stand_ins/StandInFigures.cpp,
//   when it shoots, its shot in battle/effects/EffectManager.cpp: ShotOf,
//   its sounds in assets/templates/_MusicManager.json,
//   its name in ui/windows/QuvUIUtility_Names.cpp, and its texts SN_... and INTRO_AID_... in each
//   assets/data/BuiltInStrings*.txt.
// The server has its levels and prices in the table cnf_client_avatars, how long it is trained in
// cnf_client_avatar_training_times, its place in the barracks in cnf_client_shopitems, its blessings
// in cnf_blessing_category, and how Hercules weakens them in cnf_client_hero_skills.
// cnf_client_pet_skills and cnf_client_pet_skill_restricts name the last troop.
// tests/battle/TroopsTest.cpp tells what is missing.
#pragma once

enum QELObjectID : int;
class Node;

struct UnitTemplates {
  static Ref<Node> of(QELObjectID id);  // none for what is no unit
};
