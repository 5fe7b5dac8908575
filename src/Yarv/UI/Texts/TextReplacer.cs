/*
 * Writes the message for each key in Settings into its label as soon as MessageManager is valid,
 * then destroys itself.
 */
using System.Collections;
using Engine;

namespace Yarv;

/// <summary>Fills the texts of a screen once, when it comes up.</summary>
public sealed class TextReplacer : Component
{
    [Stored] public TextReplaceOption[] Settings = [];

    protected override void OnEnabled()
    {
        // If the messages are there already, the texts are set within this call, without a
        // routine.
        if (MessageManager.IsValid)
            Replace();
        else
            Run(ReplaceLater());
    }

    IEnumerator ReplaceLater()
    {
        while (!MessageManager.IsValid)
            yield return null;
        Replace();
    }

    void Replace()
    {
        foreach (var option in Settings)
            if (option.Key != MessageKey.BLANK)
                option.TextObject.Text = MessageManager.I.Get(option.Key);
        Destroy(this);
    }
}
