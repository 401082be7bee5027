// Lists the members of a class as its description tells them. Members that are private to the base
// are not among them.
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

   private:
    int privateBaseFldA = 0;
    int PrivateBasePrpA() const { return privateBaseFldA; }
    void PrivateBasePrpA(int value) { privateBaseFldA = value; }
    DESCRIBED(BaseCls)
  };
  class SubCls : public BaseCls {
   public:
    int publicSubFldA = 0;
    int PublicSubPrpA() const { return publicSubFldA; }
    void PublicSubPrpA(int value) { publicSubFldA = value; }
    void PublicSubFuncA() {}
    void PrivateSubFuncA() {}

   private:
    int privateSubFldA = 0;
    int PrivateSubPrpA() const { return privateSubFldA; }
    void PrivateSubPrpA(int value) { privateSubFldA = value; }
    DESCRIBED(SubCls)
  };

  static void Test();
  DESCRIBED(CsClassTest)
};

}  // namespace ZVTools
