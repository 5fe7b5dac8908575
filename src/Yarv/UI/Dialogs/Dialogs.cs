using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Questions and messages to the player.</summary>
public static class Dialogs
{
    extension(UIManager ui)
    {
        /// <summary>While it is locked, queued dialogs wait.</summary>
        public Locker DialogQueueLocker => ui.Part<Part>().QueueLocker;

        /// <summary>While it is locked, all dialogs wait, such as behind a web page.</summary>
        public Locker DialogLocker => ui.Part<Part>().Locker;

        /// <summary>The player has something to read or to answer.</summary>
        public bool HasOpenDialog => ui.Part<Part>().Panel.Alive() is { } panel && panel.CheckBackKeyReact();

        /// <summary>Tells how much of the bought currency the player has.</summary>
        public Func<int>? GoldOwned
        {
            get => ui.Part<Part>().GoldOwned;
            set => ui.Part<Part>().GoldOwned = value;
        }

        /// <summary>From now on the player hears of failed loads.</summary>
        public IEnumerator InitDialog()
        {
            AssetManager.RetryDialog = (message, onRetry, onCancel) => ui.OpenDialog(message, DialogType.YesNo, onRetry, onCancel, isError: true);
            var template = ui.Part<Part>().Template;
            yield return template.LoadUITemplate("PanelDialog");
            ui.SetupDialogs(template.Asset!);
        }

        /// <summary>Asks the player something, or tells it. The answer's callback runs before the dialog closes.</summary>
        /// <param name="isQueu">Waits for its turn instead of showing at once.</param>
        /// <param name="useJewel">How much of the bought currency the player needs; shown red if there is less.</param>
        /// <param name="isLockBackKey">The back key is no answer.</param>
        /// <param name="onClickInfoButton">Without it the button opens the news.</param>
        /// <param name="isError">What has failed waits for the answer, so only the player closes it, or the return to the title.</param>
        /// <returns>Null while the dialogs are being loaded. It shows then all the same.</returns>
        public DialogControl? OpenDialog(
            string message, DialogType type, Action? yesCallback = null, Action? noCallback = null,
            Action<DialogControl>? onCompleteOpen = null, Action<DialogControl>? onCompleteClose = null, string title = "",
            bool isQueu = false, int useJewel = 0, bool isLockBackKey = false, Action? onClickInfoButton = null, string infoButtonName = "",
            bool isError = false)
        {
            var part = ui.Part<Part>();
            if (part.Panel == null)
            {
                part.Early.Add(() => ui.OpenDialog(
                    message, type, yesCallback, noCallback, onCompleteOpen, onCompleteClose, title, isQueu, useJewel, isLockBackKey,
                    onClickInfoButton, infoButtonName, isError));
                return null;
            }

            var dialog = part.Panel!.TakeDialog();
            dialog.Init(
                title, message, type, yesCallback, noCallback, onCompleteOpen, onCompleteClose, useJewel, isLockBackKey, onClickInfoButton,
                infoButtonName);
            dialog.IsError = isError;
            part.Show(dialog, isQueu);
            return dialog;
        }

        /// <summary>As <see cref="OpenDialog"/>, for steps that go on once it has closed. If they end before, they take it along.</summary>
        public IEnumerator AttendDialog(string message, DialogType type, Action? onYes = null)
        {
            var isOpen = true;
            var dialog = ui.OpenDialog(message, type, onYes, onCompleteClose: _ => isOpen = false);
            try
            {
                while (isOpen)
                    yield return null;
            }
            finally
            {
                if (isOpen && dialog != null)
                    dialog.CloseImmediate();
            }
        }

        /// <summary>Closes all, and shows no more: nobody could answer on the way back to the title.</summary>
        public void CloseAllDialogForReboot()
        {
            ui.Part<Part>().Ended = true;
            if (ui.Part<Part>().Panel.Alive() is { } panel)
                panel.CloseAllImmediateForReboot();
        }

        /// <summary>Closes all that have lost their meaning. Errors have to be answered.</summary>
        public void CloseAllDialogs()
        {
            if (ui.Part<Part>().Panel.Alive() is { } panel)
                panel.CloseAll(errorsToo: false);
        }

        internal void SetupDialogs(SceneObject template)
        {
            var part = ui.Part<Part>();
            part.Panel = ui.CreatePanelToSystem<PanelDialog>(template);
            part.Early.ForEach(static open => open());
            part.Early.Clear();
        }
    }

    sealed class Part : UIPart
    {
        readonly List<DialogControl> queue = [];

        /// <summary>Would have shown at once if they hadn't been locked out. They don't wait for <see cref="QueueLocker"/>.</summary>
        readonly List<DialogControl> lockedOut = [];

        public AssetHolder<SceneObject> Template { get; } = new();

        public List<Action> Early { get; } = [];

        public Locker QueueLocker { get; } = new();

        public Locker Locker { get; } = new();

        public PanelDialog? Panel { get; set; }

        public Func<int>? GoldOwned { get; set; }

        public bool Ended { get; set; }

        public void Show(DialogControl dialog, bool isQueued)
        {
            dialog.OnCompleteClose = () => Forget(dialog);
            if (isQueued)
                queue.Add(dialog);
            else if (Locker.IsLocked)
                lockedOut.Add(dialog);
            else if (!Ended)
                dialog.Show();
        }

        void Forget(DialogControl dialog) => _ = queue.Remove(dialog) || lockedOut.Remove(dialog);

        /// <summary>One a frame, each above those that are open.</summary>
        protected internal override void OnLateFrame()
        {
            var next = lockedOut.Count > 0 ? lockedOut : queue;
            if (next.Count == 0 || Ended || Locker.IsLocked || next == queue && QueueLocker.IsLocked)
                return;
            var dialog = next[0];
            next.RemoveAt(0);
            dialog.Show();
        }

        protected internal override void Release()
        {
            AssetManager.RetryDialog = null;
            Template.Release();
        }
    }
}
