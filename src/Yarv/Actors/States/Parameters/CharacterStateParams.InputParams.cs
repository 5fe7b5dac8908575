using Dravik;

namespace Yarv;

public sealed partial class CharacterStateParams
{
    /// <summary>Where the pad is pushed.</summary>
    public sealed class InputParams
    {
        public bool IsUp { get; set; }

        public bool IsDown { get; set; }

        public bool IsLeft { get; set; }

        public bool IsRight { get; set; }

        /// <summary>A downward flick, until a floor or a rope has taken it up.</summary>
        public bool IsDownFlick { get; set; }

        /// <summary>The last flick went left.</summary>
        public bool LeftFlick { get; set; }

        public bool RightFlick { get; set; }

        /// <summary>Left and right are swapped.</summary>
        public bool IsFlipX { get; set; }

        /// <summary>A roll that was asked for during an attack and follows it.</summary>
        public Direction? PreRoll { get; set; }

        public bool HasInput => IsUp || IsDown || IsLeft || IsRight;

        /// <summary>Whether a rope that crosses the way may be caught.</summary>
        public bool IsCatchableCrossRope() => GlobalDataManager.I.SettingManager.EnabledSideInputRope ? !IsDown : !HasInput;

        public void Clear()
        {
            Reset();
            PreRoll = null;
        }

        public void Reset()
        {
            IsUp = IsDown = IsLeft = IsRight = false;
            LeftFlick = RightFlick = false;
        }
    }
}
