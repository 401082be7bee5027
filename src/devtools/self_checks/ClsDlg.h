// Small classes that scripts call to try the bridge.
#pragma once

namespace SkrelFramework {

struct AA {
  static inline Static<int> inst;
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
  static void TestJson();

 private:
  void SayHello(const std::string& msg);
  DESCRIBED(ClsDlg)
};

}  // namespace SkrelFramework
