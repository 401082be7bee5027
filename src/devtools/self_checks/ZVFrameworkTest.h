// Tries bindable values, static events, and the mapping of records that hold bindable values.
#pragma once

#include "core/json/JsonValue.h"
#include "core/patterns/ZVBindableProperty.h"
#include "core/patterns/ZVEvent.h"
#include "game/objects/QELObjectID.h"

namespace ZVTest {

class ZVFrameworkTest {
 public:
  // Passes itself as the template argument; Register() and Trigger() are called on the type,
  // without an instance.
  struct GameStartEvent : ZVFramework::ZVEvent<GameStartEvent> {};

  // Mixes bindable fields with a plain one, to show which of them NewInst() fills.
  struct JsonBindData {
    ZVFramework::ZVStringProperty name{"Julia"};
    ZVFramework::ZVIntProperty gold, food;
    int age = 0;
    DESCRIBED(JsonBindData)
  };

  // Declared ahead because FromJson() in the template names it, while its own definition needs the
  // template as a base.
  struct PlayerInfo;
  // One player in five forms: P is the form, E what its lists hold.
  template <class P, class E>
  struct PlayerValues {
    bool isOn = false;
    ZVFramework::ZVBoolProperty isAdult;
    ZVFramework::ZVByteProperty age{20};
    ZVFramework::ZVIntProperty score{100};
    ZVFramework::ZVStringProperty info{"I am student!"};
    // ChangedValues() writes to index 0 here, and to [0][0] in the nested lists, so no list may
    // start out empty.
    std::vector<E> results{100, 150, 160, 170};
    Array<E> factors{200, 220, 250, 290};
    std::vector<std::vector<E>> summarys{{20, 30, 50}, {120, 130, 150}};
    Array<Array<E>> averages{{220, 230, 250}, {320, 330, 350}};
    int cInt = 30;
    float cFlt = 20.8f;
    int ccInt = 50;
    float ccFlt = 50.8f;

    void ChangedValues();
    std::string ToJson() const;
    static std::shared_ptr<PlayerInfo> FromJson(const std::string& text);
  };
  // The only form whose list entries are bindable themselves; the other four hold plain int or
  // float.
  struct PlayerInfo : PlayerValues<PlayerInfo, ZVFramework::ZVIntProperty> {
    DESCRIBED(PlayerInfo)
  };
  struct CIntPlayerInfo : PlayerValues<CIntPlayerInfo, int> {
    DESCRIBED(CIntPlayerInfo)
  };
  // Has the same fields as CIntPlayerInfo but is a type of its own, with its own description.
  struct CCIntPlayerInfo : PlayerValues<CCIntPlayerInfo, int> {
    DESCRIBED(CCIntPlayerInfo)
  };
  struct CFloatPlayerInfo : PlayerValues<CFloatPlayerInfo, float> {
    DESCRIBED(CFloatPlayerInfo)
  };
  struct CCFloatPlayerInfo : PlayerValues<CCFloatPlayerInfo, float> {
    int abc = 12;                 // neither read nor written
    QELObjectID pid = PID_Duyan;  // neither read nor written
    DESCRIBED(CCFloatPlayerInfo)
  };

  static void TestValues();
  static void TestJsonBindDatas();

 private:
  // The result is untyped, so the caller must know which type it passed in order to use it.
  static std::shared_ptr<void> NewInst(const Type* type, const JsonMap* map);
  static void OnScoreChanged(int score);
  static void OnStartClick();
  DESCRIBED(ZVFrameworkTest)
};

}  // namespace ZVTest
