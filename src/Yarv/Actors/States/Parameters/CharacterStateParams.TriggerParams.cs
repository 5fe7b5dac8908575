using Dravik;

namespace Yarv;

public sealed partial class CharacterStateParams
{
    /// <summary>What the character has been asked to do once.</summary>
    public sealed class TriggerParams
    {
        public Direction? Roll { get; set; }

        public bool DiveAttack { get; set; }

        public bool RollingAttak { get; set; }

        public bool Jump { get; set; }

        public bool Crouch { get; set; }

        /// <summary>A roll that may cut an attack short.</summary>
        public bool CancelRoll { get; set; }

        public bool Collecting { get; set; }

        public bool Fishing { get; set; }

        public bool FieldAction { get; set; }

        public bool Talk { get; set; }

        public bool DownRope { get; set; }

        /// <summary>An attack that the game asks for by itself.</summary>
        public bool AutoAttack { get; set; }

        /// <summary>An attack that the player taps.</summary>
        public bool ManualAttack { get; private set; }

        /// <summary>Either attack. Setting it speaks for the player; false takes both back.</summary>
        public bool NormalAttack
        {
            get => ManualAttack || AutoAttack;
            set
            {
                ManualAttack = value;
                AutoAttack &= value;
            }
        }

        /// <summary>Attacks, dives, crouching and letting go of a rope stay: their states take them back.</summary>
        public void Reset()
        {
            Roll = null;
            RollingAttak = Jump = Talk = CancelRoll = Collecting = Fishing = FieldAction = false;
        }
    }
}
