// Where the shop hands in a purchase for real money. Here every one is granted at once: what it
// does then starts the payment through the current store.
#pragma once

struct QELIABOperate_IRequest {
  virtual ~QELIABOperate_IRequest() = default;
  virtual std::string itemId() const = 0;
  virtual void Done(bool success) = 0;
  DESCRIBED(QELIABOperate_IRequest)
};

struct QELIABOperate {
  using IRequest = QELIABOperate_IRequest;

  static void PurchaseDiamond(IRequest& request) { request.Done(true); }
  DESCRIBED(QELIABOperate)
};
