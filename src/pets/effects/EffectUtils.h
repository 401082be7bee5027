// Effects and sounds of pets, by the event that they belong to.
#pragma once

class Node;
class QELObject;

namespace Conf {
// With the underlying type named, the enum can be passed by value here without its members being
// known.
enum class UsedApplySk : int;
struct PetEffectConf;
struct PetUsedCfxConf;
}  // namespace Conf

namespace QelPet {

struct PetData;

struct EffectUtils {
  using Done = Delegate<void(Node* instance)>;

  // Empty if the pet, its item or its row is missing, or if the row names no effect.
  static std::string GetUsedCfxName(PetData* pet, Conf::UsedApplySk kind);
  // Always something that can fly, if only an empty node.
  static Ref<Node> NewUsedCfxInst(PetData* pet, Conf::UsedApplySk kind, bool identity);
  static void PlayUsedSound(PetData* pet, Conf::UsedApplySk kind);
  // The row chooses whom the effect is played on; PlayUsedTgtEffect leaves that choice to the
  // caller.
  static void PlayUsedEffect(PetData* pet, Conf::UsedApplySk kind, float duration = -1);
  static void PlayUsedTgtEffect(PetData* pet, Conf::UsedApplySk kind, QELObject* target,
                                float duration);
  static void PlayUsedTgtEffect(PetData* pet, const Conf::PetUsedCfxConf* row, QELObject* target,
                                float duration);
  // Null if there is no target, row or prefab. The node may end by itself, so whoever keeps it
  // must expect it to vanish.
  static Ref<Node> PlayEffect(QELObject* target, const std::string& name, float duration = -1,
                              const Done& done = {});
  static Ref<Node> PlayEffect(QELObject* target, const Conf::PetEffectConf* row, float duration,
                              const Done& done);
  static void CheckAutoDestroyEffect(Node* instance, const Conf::PetEffectConf& row, float duration,
                                     const Done& done);
  // Gives a new node without a parent or a timer: placing and ending it is up to the caller.
  static Ref<Node> LoadPetEffect(const std::string& name);
  static Ref<Node> LoadPetEffect(const Conf::PetEffectConf& row);
  static void ClosePetUi(Node* screen);  // at the end of the frame
  static void ClosePetUiEx(Node* screen, const Action& callback);
  // Shows the object first, then hides it after the delay without destroying it.
  static void AutoInactiveUi(Node* object, float delay, const Action& callback);
  static void PlayTgtDirCfx(QELObject* target);
  DESCRIBED(EffectUtils)
};

}  // namespace QelPet
