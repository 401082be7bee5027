// The streak that the blades of Octavian and Perseus leave when they strike.
#pragma once

class Bundle;
class Hero;
class Node;
class Particles;

struct KnifeSwing {
  void Attach(Hero& hero, Node* original);
  void Play(bool vertical);

  Ref<Node> instance;
  Ref<Particles> horizon, vertical;

  // Loads the effects of these heroes, once the bundle is there.
  static void Load(Hero& hero, const Delegate<void(Bundle& bundle)>& loaded);
};
