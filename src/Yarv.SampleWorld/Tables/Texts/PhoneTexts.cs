/*
 * Supplies the texts for the player's profile, parental lock, spending stopper, take-over, login
 * bonus, presents and policy changes. Messages reads All as one of its topics and makes a row of
 * each entry, with the key's number as Id.
 */
using System.Collections.Generic;
using static Yarv.MessageKey;

namespace Yarv.SampleWorld;

/// <summary>The phone's apps: profile, presents, settings, take-over.</summary>
static class PhoneTexts
{
    /// <summary>
    /// A key must stay unique across topics too: Messages joins them without merging, so a key that
    /// another topic also held would give two rows with the same Id. The present texts come in
    /// pairs with the same placeholder, {0} for the count; the IGNORE_JOB one adds that jobs are
    /// taken one at a time. A change to one of a pair usually belongs in the other.
    /// </summary>
    public static readonly IReadOnlyDictionary<MessageKey, string> All = new Dictionary<MessageKey, string>
    {
        [PROFILE_CHANGENAME_TITLE] = "名前の変更",
        [PROFILE_CHANGENAME_MESSAGE] = "新しい名前を入力してください。",
        [PROFILE_CHANGENAME_NOTE] = "{0}文字まで入力できます。",
        [PROFILE_CHANGECOMMENT_TITLE] = "ひとことの変更",
        [PROFILE_CHANGECOMMENT_MESSAGE] = "みんなに見せるひとことを入力してください。",
        [PROFILE_CHANGECOMMENT_NOTE] = "本名や住所は書かないでください。",
        [OPTION_PARENTAL_LOCK_SUCCESS] = "ペアレンタルロックを設定しました。",
        [OPTION_PARENTAL_UNLOCK_SUCCESS] = "ペアレンタルロックを解除しました。",
        [OPTION_PARENTAL_LOCK_OVERVIEW] = "ジェムを買うときのパスワードを、\\n保護者の方が決めてください。",
        [OPTION_PARENTAL_UNLOCK_OVERVIEW] = "ロックを解除します。\\nパスワードを入力してください。",
        [OPTION_STOPPER_ON] = "使いすぎストッパーをオンにしました。",
        [OPTION_STOPPER_OFF] = "使いすぎストッパーをオフにしました。",
        [OPTION_REBOOT_TITLE] = "タイトルにもどりますか？",
        [OPTION_MIGNATION_SUCCESS] = "引き継ぎ番号：{0}\\n有効期限：{1}",
        [TAKEOVER_SIGNIN_IOS] = "引き継ぎには、ゲームサービスへのサインインが必要です。",
        [LOGINBONUS_DIALOG_DEFAULT] = "ログインボーナスを、プレゼントに送りました。",
        [LOGINBONUS_DIALOG_BEGINNER] = "ログインボーナスをもらいました！\\nあとで、おんぶフォンの「プレゼント」へ。",
        [NOT_FOUND_COLLECT_PRESENT] = "まとめて受け取れるプレゼントは、\\nありません。",
        [NOT_FOUND_SELECT_PRESENT] = "プレゼントを、えらんでください。",
        [CONFIRM_GET_PRESENT] = "プレゼントを{0}件、受け取りますか？",
        [CONFIRM_GET_PRESENT_IGNORE_JOB] = "プレゼントを{0}件、\\n受け取りますか？\\n服と武器がふえる「ジョブ」は、\\n一つずつどうぞ。",
        [GET_PRESENT_DESC] = "プレゼントを{0}件、受け取りました。",
        [GET_PRESENT_DESC_IGNORE_JOB] = "プレゼントを{0}件、受け取りました。\\n服と武器がふえる「ジョブ」は、\\n一つずつどうぞ。",
        [FAILUR_GET_PRESENT] = "持ち物がいっぱいで、\\nプレゼントを{0}件、残しました。",
        [CAN_NOT_SELECT_JOB_ITEM] = "ジョブは、一つずつ受け取ってください。",
        [CHANGE_POLICY_TITLE] = "規約の変更",
        [CHANGE_POLICY_HEADER] = "規約が新しくなりました",
        [CHANGE_POLICY_PARTS] = "{0}が変わりました。",
        [CHANGE_POLICY_DESCRIPTION] = "ゲームを続けるには、新しい{0}への同意が必要です。",
        [CHANGE_POLICY_NOT_AGREEMENT] = "内容を読んで、同意してください。",
    };
}
