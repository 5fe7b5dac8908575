using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Yarv;

// Who sits on the boss, and which parts of its body show.
public abstract partial class BossMonsterBase
{
    /// <summary>Gives an enemy the free place that fits it.</summary>
    public void SetPartsEnemyData(Character chara)
    {
        if (chara is not MonsterPartsBase part || chara.SyncId == SyncId || IsDead() || IsDying || part.HasLivingBoss || !part.FitsOn(this))
            return;
        for (var slot = 0; slot < PartsBreakList.Length; slot++)
        {
            var place = PartsBreakList[slot];
            if (place.PartsId != chara.DataSet.MasterBaseCharacter?.BirthPlace || place.PartsObject != null || place.ParentObject == null)
                continue;
            part.Transform.SetParent(place.ParentObject.Transform);
            place.PartsObject = part;
            AttachPartsVisible(place, true);
            part.SetParentObjectData(this);
            SetUpPartsData(slot, part);
            return;
        }
    }

    /// <summary>Somebody who sat on the boss has died.</summary>
    public virtual void DeathPartsReaction() => EffectFinish();

    /// <summary>Breaks the part on which somebody sat.</summary>
    public virtual void DeathPartsVisibleSkin(MonsterPartsBase part)
    {
        for (var slot = 0; slot < PartsBreakList.Length; slot++)
            if (PartsBreakList[slot].PartsObject == part)
            {
                PartsBreak(slot, false);
                PartsBreakList[slot].PartsObject = null;
            }
    }

    protected static void VisibleCollitionObject(BoxCollider2D[] colliders, bool visible)
    {
        foreach (var collider in colliders)
            if (collider != null)
                collider.Enabled = visible;
    }

    /// <summary>Parts of the mesh by their places in <see cref="Character.ActiveListenersData"/>.</summary>
    protected IEnumerable<ActiveListener> PartsOf(params IEnumerable<int> parts) => parts.Select(part => ActiveListeners[part]);

    /// <summary>Clips leave these parts to the boss from now on.</summary>
    protected void TakeParts(int[] parts, bool isActive)
    {
        foreach (var part in parts)
            (ActiveListeners[part].IsIgnoreActivateAnimation, ActiveListeners[part].IsForcedDeactive) = (true, !isActive);
    }

    protected void PartsVisibleChange(int[] parts, bool isActive)
    {
        foreach (var part in parts)
            ActiveListeners[part].IsForcedDeactive = !isActive;
        SetActiveDirty();
    }

    /// <summary>Shows a part either whole or broken.</summary>
    protected void VisibleBreakPartsListener(int[] whole, int[] broken, bool isWhole)
    {
        PartsVisibleChange(whole, isWhole);
        PartsVisibleChange(broken, !isWhole);
    }

    /// <summary>Tells the mind that something of the boss has been broken.</summary>
    protected void TellMindOfDamage()
    {
        if (MyVistrel != null)
            MyVistrel.SetTriggerState(VistrelStateTrigger.Damage);
    }

    /// <summary>How an enemy begins, before others sit on it.</summary>
    protected virtual void InitPartsVisible()
    {
    }

    /// <summary>How one begins that is no enemy, and so has nobody on it.</summary>
    protected virtual void InitAllPartsVisible()
    {
    }

    /// <summary>Somebody has taken a place.</summary>
    protected virtual void SetUpPartsData(int slot, MonsterPartsBase part)
    {
    }

    protected virtual void PartsBreak(int slot, bool visible)
    {
    }

    protected virtual void AttachPartsVisible(MonsterPartsData place, bool visible)
    {
    }
}
