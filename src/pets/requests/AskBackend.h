// How the pet manager asks the backend: the handler gets the request back once its reply is there.
#pragma once

#include "net/requests/ZVSnsProxy.h"

namespace QelPet {

template <class Request, class Handler>
void askBackend(const std::shared_ptr<Request>& request, Handler handler) {
  request->SetSnsDlg({Owner::always(), [handler](const std::shared_ptr<ZVSnsEvent>& answered) {
                        handler(std::static_pointer_cast<Request>(answered));
                      }});
  ZVSnsProxy::Instance()->addToSendQueue(request);
}

// Calls who waits, once: a callback may send the next request.
template <class Dlg, class... Args>
void tellOnce(Dlg& waiting, const Args&... args) {
  std::exchange(waiting, Dlg())(args...);
}

}  // namespace QelPet
