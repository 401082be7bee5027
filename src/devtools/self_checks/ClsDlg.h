// Small classes that scripts call to try the bridge, and the timing of the JSON readers.
#pragma once

namespace SkrelFramework {

struct AA {
  static inline int inst = 20;
  virtual ~AA() = default;
  static void Go();
  virtual void Say();
  DESCRIBED(AA)
};

struct BB : AA {
  static void Go();
  void Say() override;
  DESCRIBED(BB)
};

struct CC : BB {
  void Say() override;
  DESCRIBED(CC)
};

class ClsDlg {
 public:
  void SayHello();
  void SayHello(int num);
  // Logs how long the engine's record text, the game's JSON reader and the mapper take for the same
  // 5000 records.
  static void TestJson();

 private:
  void SayHello(const std::string& msg);
  DESCRIBED(ClsDlg)
};

}  // namespace SkrelFramework
