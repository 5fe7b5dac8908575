using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Where the others of a dungeon's party are, as long as they are out of view.</summary>
public sealed class PanelTeamCharacters : Component
{
    /// <summary>Between two icons at the same edge.</summary>
    const float Distance = 50;

    [Stored] public TeamMemberIcon[] TeamMemberIcons = [];

    /// <summary>Where icons may stand.</summary>
    [Stored] public RectTransform NaviRoot;

    /// <summary>The part of the screen in which somebody counts as seen.</summary>
    [Stored] public RectTransform ViewRect;

    /// <param name="index">The member's place in the party.</param>
    public void SetupCharaIcon(int index, UserBase user) => TeamMemberIcons[index].SetupUser(user);

    public void HideCharaIcon(int index) => TeamMemberIcons[index].Reset();

    protected override void OnLateFrame()
    {
        for (var i = 0; i < TeamMemberIcons.Length; i++)
        {
            var icon = TeamMemberIcons[i];
            if (!icon.Follow(NaviRoot.Rect, ViewRect.Rect))
                continue;
            for (var j = 0; j < i; j++)
            {
                var other = TeamMemberIcons[j].Transform.LocalPosition;
                if (TeamMemberIcons[j].Object.Active && Vector3.DistanceSquared(other, icon.Transform.LocalPosition) < Distance * Distance)
                    icon.Transform.LocalPosition = icon.Transform.LocalPosition with { Y = other.Y - Distance };
            }
        }
    }
}
