using Engine;

namespace Yarv;

static class OwnCharacterExtensions
{
    extension(Collider2D collider)
    {
        /// <summary>The player's own character, if the collider is its trigger.</summary>
        public Character? OwnCharacter() =>
            collider.Trigger && collider.Get<Character>() is { IsOwnCharacter: true } own ? own : null;
    }
}
