/*
 * Works through a queue of HTTP transfers as a state machine that takes one step per OnUpdate.
 * AddFile queues an entry and, if needed, creates the runner that calls OnUpdate every frame. The
 * usual path is Load, WaitLoad, Finished, and then Load again or Done; a failure goes through
 * Failed and Retry. Done removes the runner, so an idle manager costs no frame time.
 */
#include "core/files/FileDownloadManager.h"

#include "core/files/FileDownloadRunner.h"
#include "core/logs/Secrets.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/web/Form.h"
#include "engine/web/WebRequest.h"

namespace ZVTools {

DESCRIBE(IFileDownload) {}

DESCRIBE(IDownloadRunner) {}

DESCRIBE(FileDownloadManager, IDownloadRunner) {}

void FileDownloadManager::AddFile(const std::string& fName, IFileDownload* dlg, const Value& args) {
  AddFile(fName, nullptr, std::nullopt, dlg, args, sDefaultRetryTimes);
}

void FileDownloadManager::AddFile(const std::string& fName, const std::string& bts,
                                  IFileDownload* dlg, const Value& args) {
  AddFile(fName, nullptr, bts, dlg, args, sDefaultRetryTimes);
}

void FileDownloadManager::AddFile(const std::string& fName, const std::shared_ptr<Form>& form,
                                  IFileDownload* dlg, const Value& args) {
  AddFile(fName, form, std::nullopt, dlg, args, sDefaultRetryTimes);
}

void FileDownloadManager::AddFile(const std::string& fName, const std::shared_ptr<Form>& form,
                                  const std::optional<std::string>& bts, IFileDownload* dlg,
                                  const Value& args, int retryTimes) {
  mDownloadFiles.push_back(
      {fName, {dlg, &IFileDownload::OnFileDownloadFinished}, form, bts, args, retryTimes});
  // The runner exists just while there is work. Its node outlives scene changes, so a transfer is
  // not cut off by loading a scene.
  if (!mRunner) {
    Node* const node = Node::create("FileDownloadRunner");
    node->survivesScenes = true;
    mRunner = node->add<FileDownloadRunner>();
    mRunner->AddRunner(this);
  }
  // Other states are left alone, as the running transfer reaches Finished and looks at the queue
  // there. Leaving Done for Load also keeps the present runner.
  if (mState == DLSk::None || mState == DLSk::Done) mState = DLSk::Load;
}

void FileDownloadManager::DeleteFile(const std::string& fName) {
  std::erase_if(mDownloadFiles, [&](const DlgArgs& file) { return file.fName == fName; });
  const bool underWay = mState == DLSk::WaitLoad || mState == DLSk::Failed || mState == DLSk::Retry;
  // Load and Finished are not under way: the first has no current file yet, and the second has
  // already ended its attempts.
  if (!underWay || mCurrent.fName != fName) return;
  if (mWeb) mWeb->abort();
  mWeb = nullptr;
  // With mWeb empty, Finished moves on to the next file without calling the listener.
  mState = DLSk::Finished;
}

// One step at a time: each listener is called last, when it may add and delete files.
void FileDownloadManager::OnUpdate() {
  switch (mState) {
    case DLSk::None:
      break;
    case DLSk::Load:
      TakeNext();
      break;
    case DLSk::WaitLoad:
      if (mWeb->done()) mState = mWeb->failed() ? DLSk::Failed : DLSk::Finished;
      break;
    case DLSk::Failed: {
      mWeb = nullptr;
      // Set before the listener is called: if it deletes this file, DeleteFile changes Retry to
      // Finished, and a later assignment would undo that.
      mState = DLSk::Retry;
      const DlgArgs file = mCurrent;
      file.dlg(file.fName, std::nullopt, std::nullopt, file.args);
      break;
    }
    case DLSk::Retry:
      ++mUsedTimes;
      // With retryTimes 5, failures 1 to 4 lead to another Send and the fifth ends the file. The
      // listener has then been told of five failures and gets no further call. With 0 the first
      // test fails and sending goes on.
      if (mCurrent.retryTimes > 0 && mUsedTimes >= mCurrent.retryTimes) {
        mState = DLSk::Finished;
      } else {
        Send();
      }
      break;
    case DLSk::Finished: {
      // Request and file are moved out and the next state is chosen before the listener runs, so
      // it finds the manager ready for AddFile. If the queue was empty, that call turns Done back
      // into Load.
      const std::shared_ptr<WebRequest> web = std::exchange(mWeb, nullptr);
      const DlgArgs file = std::exchange(mCurrent, {});
      mState = mDownloadFiles.empty() ? DLSk::Done : DLSk::Load;
      // No request is left after the last failed attempt, a deletion or an empty address, and then
      // there is no result to report.
      if (web) file.dlg(file.fName, web->text(), web->body(), file.args);
      break;
    }
    case DLSk::Done:
      if (mRunner) mRunner->node().destroy();
      mRunner = nullptr;
      mState = DLSk::None;
      break;
  }
}

void FileDownloadManager::TakeNext() {
  // DeleteFile may have emptied the queue since Load was set.
  if (mDownloadFiles.empty()) {
    mState = DLSk::Done;
    return;
  }
  mCurrent = mDownloadFiles.front();
  mDownloadFiles.erase(mDownloadFiles.begin());
  mUsedTimes = 0;
  Send();
}

void FileDownloadManager::Send() {
  const std::string& address = mCurrent.fName;
  // An empty address is dropped without a request, and its listener is not called.
  if (address.empty()) {
    mState = DLSk::Finished;
    return;
  }
  if (ZVGdb::IsDebug()) {
    // The form's fields pass through maskedForm before they reach the log.
    ZVGdb::L(mCurrent.form ? address + "?" + secrets::maskedForm(mCurrent.form->encoded())
                           : address);
  }
  // Each attempt builds a new request. A form wins over bytes, and an empty but present bts still
  // means PUT, because the optional is tested and not its length.
  mWeb = mCurrent.form  ? WebRequest::post(address, *mCurrent.form)
         : mCurrent.bts ? WebRequest::put(address, *mCurrent.bts)
                        : WebRequest::get(address);
  mWeb->send();
  mState = DLSk::WaitLoad;
}

}  // namespace ZVTools
