using System.Collections.Generic;

namespace Yarv;

/// <summary>Goes through the effects of one kind that are at work: first those of enchants, then what the character always has.</summary>
struct EnchantBehaviorWalk(Character owner, List<EnchantBehavior> enchants, List<EnchantBehavior> passives)
{
    List<EnchantBehavior> list = enchants;
    int next;

    public EnchantBehavior Current { get; private set; } = null!;

    public readonly EnchantBehaviorWalk GetEnumerator() => this;

    public bool MoveNext()
    {
        while (true)
        {
            if (next < list.Count)
            {
                Current = list[next++];
                if (Current.IsAtWork(owner))
                    return true;
            }
            else if (ReferenceEquals(list, passives))
                return false;
            else
                (list, next) = (passives, 0);
        }
    }
}
