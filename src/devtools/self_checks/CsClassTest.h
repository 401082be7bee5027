// Lists the members of a class and of its base, as scripts see them.
#pragma once

namespace ZVTools {

class CsClassTest {
 public:
  class BaseCls {
   public:
    int publicBaseFldA = 0;
    int PublicBasePrpA() const { return publicBaseFldA; }
    void PublicBasePrpA(int value) { publicBaseFldA = value; }
    void PublicBaseFuncA() {}
    void PrivateBaseFuncA() {}

   protected:
    int privateBaseFldA = 0;
    DESCRIBED(BaseCls)
  };
  class SubCls : public BaseCls {
   public:
    int publicSubFldA = 0;
    int PublicSubPrpA() const { return publicSubFldA; }
    void PublicSubPrpA(int value) { publicSubFldA = value; }
    void PublicSubFuncA() {}
    void PrivateSubFuncA() {}

   protected:
    int privateSubFldA = 0;
    DESCRIBED(SubCls)
  };

  static void Test();
  DESCRIBED(CsClassTest)
};

}  // namespace ZVTools
