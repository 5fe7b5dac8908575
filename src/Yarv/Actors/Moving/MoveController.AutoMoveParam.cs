using Engine;

namespace Yarv;

public sealed partial class MoveController
{
    public sealed class AutoMoveParam
    {
        /// <summary>Where the character faces at the end; without it, where it went.</summary>
        public bool? CompleteDirectionLeft { get; set; }

        /// <summary>The character keeps its height.</summary>
        public bool IsIgnoreY { get; set; } = true;

        /// <summary>In seconds; without it, as long as the character needs.</summary>
        public float? Duration { get; set; }

        /// <summary>A sequence that the move becomes part of.</summary>
        public TweenSequence? Sequence { get; set; }

        /// <summary>Longer ways are run.</summary>
        public float FarDistance { get; set; } = 2.5f;

        public bool IsPlayFootStepSE { get; set; }
    }
}
