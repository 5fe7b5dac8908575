/*
 * Maps the command names in a talk's script to factories for their events. TalkEventController
 * first asks Has, to drop lines that are no commands, and then calls Make for each line that is
 * left. The table is built once and isn't changed afterwards. A new command has to be listed here,
 * or its lines are skipped without a warning.
 */
using System;
using System.Collections.Generic;
using System.Linq;

namespace Yarv;

/// <summary>All commands that scripts of talks know, by their names.</summary>
public static class TalkCommands
{
    /// <summary>
    /// Letter case counts in names. A name that is entered twice makes the constructor throw, and
    /// the class can't be used at all then. SHAKETALK is a second name for SHAKECHARA's event, so
    /// it is written out. The names from Notes need their entries although nothing is seen of them:
    /// their events take places in the controller's list, and jumps count those places. Notes is a
    /// method; a static field declared below this one would still be null here.
    /// </summary>
    static readonly Dictionary<string, Func<TalkEventBase>> Known = new(new KeyValuePair<string, Func<TalkEventBase>>[]
    {
        Of<TalkEventADDARRIVALPROVINCE>(),
        Of<TalkEventANIM>(),
        Of<TalkEventAPPEARCHARAINDECK>(),
        Of<TalkEventATTACHEVENTCHARATOEVENTANIMATIONOBJECT>(),
        Of<TalkEventBACKTEXTUREDELETE>(),
        Of<TalkEventBGM>(),
        Of<TalkEventCHANGECHARACOLOR>(),
        Of<TalkEventCHANGEEXPRESSION>(),
        Of<TalkEventCHANGETALKSTARTPOS>(),
        Of<TalkEventCHARACUTIN>(),
        Of<TalkEventCHARADELETE>(),
        Of<TalkEventCHARADELETEINGAME>(),
        Of<TalkEventCHARADIR>(),
        Of<TalkEventCHARAEFFECT>(),
        Of<TalkEventCHARAEFFECTINGAME>(),
        Of<TalkEventCHARAFACIAL>(),
        Of<TalkEventCHARAPOSCHANGE>(),
        Of<TalkEventCLEARALLBALOON>(),
        Of<TalkEventCREATEOBJECT>(),
        Of<TalkEventDELETEOBJECT>(),
        Of<TalkEventDRAWCUSTOMBALLOON>(),
        Of<TalkEventDRAWUSERCHARA>(),
        Of<TalkEventENABLEBATTLEUI>(),
        Of<TalkEventENABLEDSKIPBUTTON>(),
        Of<TalkEventENABLEDTALKUI>(),
        Of<TalkEventEND>(),
        Of<TalkEventENDTUTORIAL>(),
        Of<TalkEventETHERDROP>(),
        Of<TalkEventFACIALEFECTPLAY>(),
        Of<TalkEventFACIALEFECTPLAYINGAME>(),
        Of<TalkEventFADE>(),
        Of<TalkEventFADEBGM>(),
        Of<TalkEventFADECHARAINGAME>(),
        Of<TalkEventFASTTRAVEL>(),
        Of<TalkEventFINISHCHARALOOPMOTION>(),
        Of<TalkEventFINISHQUEST>(),
        Of<TalkEventFORCEDPOPCHARAINGAME>(),
        Of<TalkEventGALLERYREGIST>(),
        Of<TalkEventJINGLE>(),
        Of<TalkEventJUMP>(),
        Of<TalkEventJUMPITEM>(),
        Of<TalkEventJUMPPARTY>(),
        Of<TalkEventJUMPQUESTING>(),
        Of<TalkEventMOVECAMERA>(),
        Of<TalkEventMOVECHARAINGAME>(),
        Of<TalkEventMOVEPLAYERELSEPOPTARGET>(),
        Of<TalkEventMOVETALKSTARTPOS>(),
        Of<TalkEventMOVETEXTURE>(),
        Of<TalkEventMVSUBTITLE>(),
        Of<TalkEventMVSUBTITLEREFLESH>(),
        Of<TalkEventNAME>(),
        Of<TalkEventOPENCONFIRMDIALOG>(),
        Of<TalkEventOPENPANELSTARTENTRYCHARACTERFROMCAPSULE>(),
        Of<TalkEventOPENUNLOCKRECIPEANIMATION>(),
        Of<TalkEventOVERRIDEANIMATION>(),
        Of<TalkEventPLACEMENTSE>(),
        Of<TalkEventPLAYACTION>(),
        Of<TalkEventPLAYANIMATIONINGAME>(),
        Of<TalkEventPLAYANIMATIONINGAMEBYID>(),
        Of<TalkEventPLAYCHARAANIME>(),
        Of<TalkEventPLAYEFFECT>(),
        Of<TalkEventPLAYEVENTANIMATIONGROUP>(),
        Of<TalkEventPLAYLOGO>(),
        Of<TalkEventPLAYMOVIE>(),
        Of<TalkEventPLAYSKILLEVENTCHARACTER>(),
        Of<TalkEventPLAYVIDEO>(),
        Of<TalkEventPOPCHARA>(),
        Of<TalkEventPOPCHARAINGAME>(),
        Of<TalkEventPOPCHARAINGAMEBASE>(),
        Of<TalkEventPOPCHARAINGAMECANSETFADETIME>(),
        Of<TalkEventPOPNPCINGAME>(),
        Of<TalkEventRECOVERYCHARA>(),
        Of<TalkEventSE>(),
        Of<TalkEventSETBGTEXTURE>(),
        Of<TalkEventSETBLUR>(),
        Of<TalkEventSETCHARAFACEMODE>(),
        Of<TalkEventSETCHARAFACEMODEINGAME>(),
        Of<TalkEventSETCHARAINGAME>(),
        Of<TalkEventSETFGTEXTURE>(),
        Of<TalkEventSHAKECAMERA>(),
        Of<TalkEventSHAKECAMERAOUTGAME>(),
        Of<TalkEventSHAKECHARA>(), new("SHAKETALK", static () => new TalkEventSHAKECHARA()),
        Of<TalkEventSHAKECHARAINGAME>(),
        Of<TalkEventSTARTEVENTATTALKEND>(),
        Of<TalkEventSTARTQUEST>(),
        Of<TalkEventSTOPVIDEO>(),
        Of<TalkEventTALK>(),
        Of<TalkEventTALKFRAME>(),
        Of<TalkEventVIEWBACKTEXTURE>(),
        Of<TalkEventVIEWTEXTURE>(),
        Of<TalkEventVOICE>(),
        Of<TalkEventWAIT>(),
        Of<TalkEventWAITFORVIDEO>(),
        Of<TalkEventWARP>(),
        Of<TalkEventWARPTOFIELD>(),
    }.Concat(Notes().Select(static name => new KeyValuePair<string, Func<TalkEventBase>>(name, static () => new TalkEventNothing()))));

    /// <summary>
    /// An empty line in a script gives an empty name, which isn't in the table, so it is dropped.
    /// </summary>
    public static bool Has(string name) => Known.ContainsKey(name);

    /// <summary>
    /// Throws on an unknown name, so Has has to come first. Each call creates a new event, because
    /// Setup ties an event to its own line and controller.
    /// </summary>
    public static TalkEventBase Make(string name) => Known[name]();

    /// <summary>Scripts may hold these, and nothing is to be seen of them.</summary>
    static string[] Notes() => ["ALWAYSFOCUS", "CHARASLIDEOUT", "EMO", "FACIALEFECTSTOP", "FACIALEFECTSTOPNGAME", "IMG", "IN", "OUT"];

    /// <summary>
    /// Cuts as many characters as "TalkEvent" has off the class name, without checking them:
    /// TalkEventBGM becomes BGM. Renaming such a class therefore renames its command, and scripts
    /// with the old name lose those lines.
    /// </summary>
    static KeyValuePair<string, Func<TalkEventBase>> Of<T>() where T : TalkEventBase, new() =>
        new(typeof(T).Name["TalkEvent".Length..], static () => new T());
}
