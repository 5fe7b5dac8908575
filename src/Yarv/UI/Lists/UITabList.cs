/*
 * Fills Contents with one page of objects made from a template, and turns pages by filling anew.
 * UIListCreate filters the models, keeps a way to repeat itself for another page and runs
 * UIListCreateProcess, which clears the old objects, loads the template, instantiates the page's
 * slice and ends in PageInit. Next and Back replay that call, so they do nothing before the first
 * one.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Math = System.Math;

namespace Yarv;

/// <summary>A list in pages, with buttons to turn them.</summary>
public sealed class UITabList : BehaviourBase
{
    [Stored] public RectTransform Contents;

    /// <summary>Items on a page; 0 shows all on one.</summary>
    [Stored] public int ViewCount = 15;

    /// <summary>Shows the page and how many there are.</summary>
    [Stored] public Label PageIndexText;

    [Stored] public Label? ItemMaxText;
    [Stored] public SceneObject? NextButton;
    [Stored] public SceneObject? BackButton;

    readonly AssetHolder<SceneObject> template = new();
    readonly List<SceneObject> itemObjects = [];
    Routine? creating;
    /// <summary>
    /// Keeps the last call's arguments and type parameters, so that Next and Back needn't be
    /// generic.
    /// </summary>
    Action<int>? turn;
    int pageIndex;
    int maxPage;

    /// <summary>On the shown page.</summary>
    public IReadOnlyList<SceneObject> ItemObjects => itemObjects;

    /// <summary>Steps that fill a page, counted from 1. A fill under way is given up.</summary>
    /// <param name="filter">Leaves models out; the others close up.</param>
    public IEnumerator UIListCreate<TModel, TItem>(
        TModel[] items, string templateName, Action<TModel, TItem> callback, Predicate<TModel>? filter = null, int page = 1)
        where TItem : Component
    {
        // Two fills at once would both add to itemObjects. What the stopped one has made goes in
        // the new one's Cleanup.
        creating?.Stop();
        var shown = items.Where(item => filter?.Invoke(item) ?? true).ToArray();
        // Captures the unfiltered items, so the filter runs again at each turn.
        turn = to => Run(UIListCreate(items, templateName, callback, filter, to));
        yield return creating = Run(UIListCreateProcess(shown, templateName, callback, page));
    }

    public void Next()
    {
        if (pageIndex < maxPage)
            turn?.Invoke(pageIndex + 1);
    }

    public void Back()
    {
        if (pageIndex > 1)
            turn?.Invoke(pageIndex - 1);
    }

    public void Cleanup()
    {
        foreach (var item in itemObjects)
            Destroy(item);
        itemObjects.Clear();
    }

    protected override void OnDestroyed() => template.Release();

    IEnumerator UIListCreateProcess<TModel, TItem>(TModel[] shown, string templateName, Action<TModel, TItem> callback, int page)
        where TItem : Component
    {
        Cleanup();
        var request = template.LoadUITemplate(templateName);
        yield return request;
        if (request.IsCompleted)
            foreach (var model in ViewCount > 0 ? shown.Skip(ViewCount * (page - 1)).Take(ViewCount) : shown)
            {
                var item = Instantiate(template.Asset!, Contents);
                itemObjects.Add(item);
                callback(model, item.Get<TItem>()!);
            }

        // Reached even if the load didn't complete; the page is then empty, but the models are
        // still counted.
        PageInit(shown.Length, page);
    }

    void PageInit(int count, int page)
    {
        // Rounds up: at 15 a page, 30 models give 44 / 15 = 2 pages and 31 give 45 / 15 = 3.
        maxPage = ViewCount > 0 ? (count + ViewCount - 1) / ViewCount : Math.Min(count, 1);
        // Without models both are 0, so the label reads "0 / 0" and neither button shows.
        pageIndex = Math.Min(page, maxPage);
        if (ItemMaxText != null)
            ItemMaxText.Text = $"{count}";
        PageIndexText.Text = $"{pageIndex} / {maxPage}";
        if (NextButton != null)
            NextButton.Active = pageIndex < maxPage;
        if (BackButton != null)
            BackButton.Active = pageIndex > 1;
    }
}
