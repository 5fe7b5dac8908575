/*
 * Colours the back at once and loads the face asynchronously, holding one texture reference until
 * the next wanted answer or destruction releases it.
 */
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The face of who gives a quest.</summary>
public sealed class QuestGiver : Component
{
    [Stored] public RawImage Face;
    [Stored] public Image Back;
    [Stored] public QuestCharaIconBackColorSetting Colors;

    AssetRef<Texture>? texture;
    int shownNpcId;

    /// <summary>Nothing for somebody whom the tables don't know.</summary>
    public void Show(int npcId, QuestCategory category)
    {
        Colors.SetColor(Back, category);
        // The same person can give quests of another category, so only the loading is skipped.
        if (npcId == shownNpcId)
            return;
        shownNpcId = npcId;
        Face.Enabled = false;
        IconManager.LoadIconNPCCharacter(npcId, arrived =>
        {
            // If 7 is shown while 5 still loads, 5 arrives unwanted and its reference must be
            // released here.
            if (this == null || npcId != shownNpcId)
            {
                arrived?.Release();
                return;
            }

            texture?.Release();
            texture = arrived;
            if (arrived is null)
                return;
            Face.Texture = arrived.Asset;
            Face.Enabled = true;
        });
    }

    protected override void OnDestroyed() => texture?.Release();
}
