namespace Yarv;

public sealed partial class CharacterStateParams
{
    /// <summary>What the character is kept from.</summary>
    public sealed class LockParams
    {
        /// <summary>There is no room to stand up.</summary>
        public bool KeepCrouch { get; set; }

        public ForbidMoveType ForbiddenMove { get; set; }

        public bool ForbiddenJump { get; set; }

        public bool ForbiddenAttack { get; set; }

        public bool ForbiddenSkill { get; set; }

        public bool ForbiddenItem { get; set; }

        public bool ForbiddenComboCancel { get; set; }

        public bool Talking { get; set; }

        /// <summary>A script moves the character.</summary>
        public bool EventMove { get; set; }

        /// <summary>A scripted move goes on.</summary>
        public void Reset()
        {
            KeepCrouch = ForbiddenJump = ForbiddenAttack = ForbiddenSkill = ForbiddenItem = ForbiddenComboCancel = Talking = false;
            ForbiddenMove = ForbidMoveType.None;
        }
    }
}
