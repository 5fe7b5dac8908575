/*
 * Runs a routine that waits frame by frame until the MessageManager exists, then fills the labels
 * and removes this component.
 */
using System.Collections;
using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>Gives a screen its texts once, when it comes up.</summary>
public sealed class TextReplacer : Component
{
    [Stored] public List<TextReplaceOption> Settings = [];

    protected override void OnEnabled() => Run(Replace());

    IEnumerator Replace()
    {
        while (!MessageManager.IsValid)
            yield return null;
        // A BLANK key leaves its label's text as it is.
        foreach (var setting in Settings)
            if (setting.Key != MessageKey.BLANK)
                setting.TextObject.Text = setting.Key.GetString();
        Destroy(this);
    }
}
