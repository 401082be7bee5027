// What shines when something is fed to an artifact or a skin: its bar of experience, or a glow when
// it reaches a new level.
#pragma once

class ClickListener;
class Component;
class Image;
class Particles;
class TweenColor;

class SacrificeEffects {
 public:
  void find(const ClickListener& button, Image& bar);  // the glow lies beside the button
  void play(Component& owner, int levels);             // for two seconds
  void stop();

 private:
  Ref<Particles> levelUp_;
  Ref<TweenColor> gain_;
  Ref<Image> bar_;
};
