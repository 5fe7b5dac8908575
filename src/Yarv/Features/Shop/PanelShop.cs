using System;
using System.Collections;
using Engine;

namespace Yarv;

/// <summary>The school's shop.</summary>
public sealed class PanelShop : PanelSceneBase
{
    const string TemplateName = "Shop/PanelShop";

    [Stored] public Label MoneyValue;

    /// <summary>Shown while there is nothing to sell.</summary>
    [Stored] public RectTransform NoItemText;

    protected override SchoolSceneState SceneState => SchoolSceneState.Shop;

    public static void OpenShopPanel(Action? onOpen = null, Action? onClose = null) =>
        OpenPanel<PanelShop>(TemplateName, null, onOpen, onClose);

    protected override void SetupProcess(Action onComplete)
    {
        MoneyValue.Text = (UserManager.IsValid ? UserManager.I.Money : 0).ToString("#,0");
        Run(Prepare(onComplete));
    }

    IEnumerator Prepare(Action onComplete)
    {
        yield return WaitWhileFading();
        yield return CreateCharacter();
        yield return ExplainScene();
        onComplete();
    }
}
